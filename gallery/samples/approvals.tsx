import {
  ApproverChain,
  data,
  EmployeeActions,
  ExpenseStatus,
  ListTypeFilter,
  ManagerActions,
  ReceivedTripCard,
  SubmittedTripCard,
  TripCardLoadingState,
  TripListingCard,
} from '@tarvilo/ui-kit';
import { Color } from '../../ui-kit/theme/color';
import { log } from '../answers';
import { inForms } from '../forms';
import { type Samples } from '../sample';

const {
  approverChainProps: chain,
  managerActionsProps: manager,
  receivedTripCardProps: received,
  submittedTripCardProps: submitted,
  tripListingCardProps: listed,
} = data;

const longTitle =
  'A workshop with the whole sales team in Thiruvananthapuram, and a day at the plant';
const manyNames = ['Lakshmi Venkataraman Subramaniam', 'Ravi Menon', 'Dev Kapoor'];

const [manage, oversee] = chain.data ?? [];
const allStates = [
  { ...manage, status: 'APPROVED', delegatedApprover: undefined },
  { ...oversee, status: 'MODIFICATION_REQUESTED', delegatedApprover: { name: 'Kabir Nair' } },
  { managerName: 'Nisha Rao', status: 'REJECTED', designation: 'Director' },
  { managerName: 'Omar Sheikh', status: 'APPROVAL_PENDING', waiting: true },
  { managerName: 'Tara Iyer', status: 'APPROVAL_PENDING' },
];

export const approvals: Samples = {
  TripListingCard: inForms(TripListingCard, listed, {
    'Processing, with its details and long texts': {
      item: {
        ...submitted.item,
        title: longTitle,
        travellers: manyNames,
        isProcessing: true,
      },
    },
    'Without legs': { item: { ...listed.item, subTripsIcon: undefined } },
  }),

  SubmittedTripCard: inForms(SubmittedTripCard, submitted, {
    'Two actions, no reminder': {
      item: {
        ...submitted.item,
        title: longTitle,
        travellers: manyNames,
        actions: [
          { type: 'MODIFY_OR_CANCEL', name: 'Modify or cancel' },
          { type: 'VIEW_OPTIONS', name: 'View options' },
        ],
      },
    },
  }),

  ReceivedTripCard: inForms(ReceivedTripCard, received, {
    'Details first': {
      item: {
        ...received.item,
        requestedBy: manyNames.join(', '),
        travellers: manyNames,
        actions: [{ type: 'VIEW_DETAILS', name: 'View details' }, ...(received.item.actions ?? [])],
      },
    },
  }),

  ManagerActions: inForms(ManagerActions, manager, {
    'Everything is open, with a message': {
      isSubTripSoldOut: false,
      amount: '₹1,23,456',
    },
    'Everything is open, without one': {
      isSubTripSoldOut: false,
      amount: '₹1,23,456',
      msg: undefined,
    },
    'Only to approve': { isSubTripSoldOut: false, msg: undefined, actions: [{ type: 'APPROVE' }] },
  }),

  EmployeeActions: inForms(EmployeeActions, data.employeeActionsProps, {
    'A problem': { msg: manager.msg },
    'Without a notice and a price': { msg: undefined, amount: undefined },
  }),

  ApproverChain: inForms(ApproverChain, chain, {
    'Every state': {
      inItinerary: false,
      statusObj: { text: 'Pending', color: Color.DEEP_SAFFRON },
      data: allStates,
    },
    Folded: {
      statusObj: { text: 'Approved', color: Color.DARK_SEA_FOAM },
      showViewButton: true,
      onViewPress: log('View'),
    },
    'Without rings': { hideApprovalIndicator: true },
  }),

  ExpenseStatus: inForms(ExpenseStatus, {
    statusObj: { text: 'Approved', color: Color.DARK_SEA_FOAM },
  }),

  ListTypeFilter: inForms(ListTypeFilter, data.listTypeFilterProps, {
    'Four tabs': {
      data: ['All', 'Pending', 'Approved', 'Rejected'].map((title, id) => ({ id, title })),
    },
  }),

  TripCardLoadingState: inForms(
    TripCardLoadingState,
    { ...data.listTypeFilterProps, showSortAndFilter: true },
    { 'Without sorting and filters': { showSortAndFilter: false } },
  ),
};
