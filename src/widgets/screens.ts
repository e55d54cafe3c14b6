export { Camera } from './Camera';
export { SelectAddress } from './SelectAddress';
