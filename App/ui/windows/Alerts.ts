export { ErrorAlert } from './ErrorAlert';
export { SuccessAlert } from './SuccessAlert';
export { WarningAlert } from './WarningAlert';
