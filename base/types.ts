/**
 * Exports no names. The empty export makes TypeScript treat the code as a module.
 */
export {};
