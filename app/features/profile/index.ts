export {
  unbuiltSaga as profileSaga,
  UnbuiltScreen as ProfileScreen,
  UnbuiltScreen as EditProfileScreen,
  UnbuiltScreen as HelpAndSupportScreen,
} from '#/core/unbuilt';
