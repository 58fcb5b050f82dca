export { FieldStates } from './FieldStates';
export * as data from './samples';
