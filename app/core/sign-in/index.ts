export { LoginSheet } from './LoginSheet';
export { LoginUi } from './LoginUi';
export { OTPComponent } from './OTPComponent';
export { loginSaga } from './saga';
