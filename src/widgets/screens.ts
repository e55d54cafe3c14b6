import { createElement } from 'react';
import { Camera as Real } from './Camera';
import { Demo } from './Demo';
export const Camera = (props: any) => (props.route.params.demo ? createElement(Demo) : createElement(Real, props));
export { SelectAddress } from './SelectAddress';
