export { FText } from './text/FText';
