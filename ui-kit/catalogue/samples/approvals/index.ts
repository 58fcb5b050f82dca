export { approverChainProps } from './approverChainProps';
export { employeeActionsProps } from './employeeActionsProps';
export { listTypeFilterProps } from './listTypeFilterProps';
export { managerActionsProps } from './managerActionsProps';
export { receivedTripCardProps } from './receivedTripCardProps';
export { submittedTripCardProps } from './submittedTripCardProps';
export { tripListingCardProps } from './tripListingCardProps';
