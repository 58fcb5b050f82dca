/** Browsers calculate the width of the longest word themselves. */
export const leastWidth = (_name: string): number | 'auto' => 'auto';
