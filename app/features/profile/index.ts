export {
  unbuiltSaga as profileSaga,
  UnbuiltScreen as ProfileScreen,
  UnbuiltScreen as EditProfileScreen,
} from '#/core/unbuilt';
