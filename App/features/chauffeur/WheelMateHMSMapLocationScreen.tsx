/** The app draws the same map on all phones, those with Huawei's services included. */
export { default } from './WheelMateMapLocationScreen';
