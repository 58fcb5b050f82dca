export {
  unbuiltReducer as signUpReferralReducer,
  unbuiltSaga as watchSignUpReferral,
  UnbuiltScreen as SignUpReferral,
} from '#/core/unbuilt';
