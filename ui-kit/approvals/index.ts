export { ApproverChain } from './trips/ApproverChain';
export { EmployeeActions } from './trips/EmployeeActions';
export { ExpenseStatus } from './trips/ExpenseStatus';
export { ListTypeFilter } from './trips/ListTypeFilter';
export { ManagerActions } from './trips/ManagerActions';
export { ReceivedCard as ReceivedTripCard } from './trips/ReceivedCard';
export { SubmittedTripCard } from './trips/SubmittedTripCard';
export { TripCardLoadingState } from './trips/TripCardLoadingState';
export { TripListingCard } from './trips/TripListingCard';
