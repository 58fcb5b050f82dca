export const reload: (() => void) | undefined = () => window.location.reload();
