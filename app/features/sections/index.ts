export { ComponentMapping, fetchSections } from './ComponentMapping';
