export {
  unbuiltReducer as membershipReducer,
  unbuiltSaga as membershipSaga,
  UnbuiltScreen as MembershipScreen,
  UnbuiltScreen as OrvaneMember,
} from '#/core/unbuilt';
