export { Camera } from './media/Camera';
export { SelectAddress } from './places/SelectAddress';
