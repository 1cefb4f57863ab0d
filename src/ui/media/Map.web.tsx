export { PlainMap as Map } from './PlainMap';
