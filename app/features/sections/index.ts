export { ComponentMapping } from './ComponentMapping';
