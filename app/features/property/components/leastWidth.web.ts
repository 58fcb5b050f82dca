/** Browsers know the longest word themselves. */
export const leastWidth = (_name: string): number | 'auto' => 'auto';
