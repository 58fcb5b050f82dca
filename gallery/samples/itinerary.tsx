import {
  AddOnsInfo,
  BusDetailCard,
  BusDetailLoadingState,
  BusItineraryCard,
  CabDetailCard,
  CabDetailLoadingState,
  CabItineraryCard,
  CheaperFareInfo,
  ContactSupport,
  data,
  FieldStates,
  FlightDetailCard,
  FlightDetailLoadingState,
  FlightItineraryCard,
  HotelDetailCard,
  HotelDetailLoadingState,
  HotelItineraryCard,
  InclusionSheet,
  ItineraryHeader,
  ModificationAlertBox,
  OtherDetails,
  PolicyInfo,
  PriceBreakupSheet,
  RemarksContainer,
  RemarksInfo,
  RemoveItinerary,
  TrainDetailCard,
  TrainDetailLoadingState,
  TrainItineraryCard,
  TravelersDetails,
  TripStatus,
} from '@tarvilo/ui-kit';
import { View } from 'react-native';
import { cardFrame } from '../../ui-kit/corporate/cardFrame';
import { SubTripInfoType } from '../../ui-kit/enums/published';
import { Info } from '../../ui-kit/icons/status';
import { ActionsInItinerary } from '../../ui-kit/itinerary/ActionsInItinerary';
import { InfoBox } from '../../ui-kit/itinerary/InfoBox';
import { SoldOutTag } from '../../ui-kit/itinerary/SoldOutTag';
import { SubTripInfoComponent } from '../../ui-kit/itinerary/SubTripInfoComponent';
import { type InfoRowType } from '../../ui-kit/itinerary/types';
import { Color } from '../../ui-kit/theme/color';
import { inForms } from '../forms';
import { type Samples } from '../sample';
import { State } from '../State';

const report = (...values: unknown[]) => console.log('Pressed', ...values);

const payload = {
  cancellationCharges: '₹600',
  modificationCharges: '₹300',
  cheaperFare: 1230,
  notificationText: 'You have sent a request to change this leg. We will tell you once it is done.',
};

const actions = [
  { type: 'RESCHEDULE', name: 'Reschedule', disabled: true },
  { type: 'CANCEL', name: 'Cancel' },
  { type: 'EDIT', name: 'Edit' },
  { type: 'REMOVE', name: 'Remove' },
  { type: 'REFUND_STATUS', name: 'Refund status' },
  { type: 'MODIFY', name: 'Modify' },
  { type: 'VIEW_REMARKS' },
];

const {
  busItineraryCardProps: bus,
  cabItineraryCardProps: cab,
  flightItineraryCardProps: flight,
  hotelItineraryCardProps: hotel,
  trainItineraryCardProps: train,
} = data;

const cancelled = {
  key: 'CANCELLED',
  value: 'Cancelled',
  textColor: Color.PASTEL_RED,
  bgColor: Color.PASTEL_RED_10,
};

const guest = {
  corporateUserTypeResponse: { value: 'Guest' },
  guestTypeResponse: { value: 'New joiner' },
};

const timeline = { hideIcon: false, showLine: true, timelineGreyed: false };
const greyed = { reduceOpacity: true, timelineGreyed: true };
const notice = { showInfo: true, notificationText: payload.notificationText };

const hotelDetail = data.hotelDetailCardProps;
const stay = { ...hotelDetail.item, reduceOpacity: false };

export const itinerary: Samples = {
  FlightItineraryCard: inForms(
    FlightItineraryCard,
    { ...flight, ...timeline },
    {
      Requested: {
        tripRequest: { ...flight.tripRequest, price: undefined },
        actions: [
          ...(flight.actions ?? []),
          { type: 'SHORTLIST_FLIGHT_TRIPS', name: 'Choose flights' },
        ],
      },
      'Booked, although another flight was cheaper': {
        showPreBookingCard: false,
        isProcessing: true,
      },
      'Price still loading': { tripRequest: { ...flight.tripRequest, isPriceFetched: false } },
      'Sold out': { tripRequest: { ...flight.tripRequest, isSoldOut: true } },
      'Greyed out': { ...greyed, showStatus: true, isProcessing: true },
    },
  ),

  BusItineraryCard: inForms(BusItineraryCard, bus, {
    Booked: { ...notice, showPreBookingCard: false, hideChevron: false, isProcessing: true },
    'Price still loading': { tripRequest: { ...bus.tripRequest, isPriceFetched: false } },
    'Sold out': { tripRequest: { ...bus.tripRequest, isSoldOut: true } },
    'Greyed out': { ...greyed, showStatus: true, cancellationCharges: '₹600' },
  }),

  CabItineraryCard: inForms(CabItineraryCard, cab, {
    Requested: { showPreBookingCard: true },
    'One vehicle, with its status': {
      showStatus: true,
      bookingDetails: {
        ...cab.bookingDetails,
        vehicleDetails: cab.bookingDetails?.vehicleDetails?.slice(1, 2),
      },
    },
    'Greyed out': greyed,
  }),

  TrainItineraryCard: inForms(TrainItineraryCard, train, {
    Booked: { ...notice, showPreBookingCard: false, timelineGreyed: false },
    'Booked, with its status': { showPreBookingCard: false, showStatus: true },
    'Greyed out': { ...greyed, showPreBookingCard: false },
  }),

  HotelItineraryCard: inForms(HotelItineraryCard, hotel, {
    'Requested, with a shortlist': {
      showPreBookingCard: true,
      isProcessing: true,
      actions: [{ type: 'VIEW_SHORTLISTED_HOTEL_TRIPS', name: '2 hotels chosen' }],
    },
    Confirmed: { showConfirmedStatus: true },
    'Price still loading': {
      hideChevron: false,
      bookingDetails: { ...hotel.bookingDetails, isPriceFetched: false },
    },
    'Greyed out': { ...greyed, status: cancelled },
  }),

  FlightDetailCard: inForms(FlightDetailCard, data.flightDetailCardProps, {
    'Greyed out': { reduceOpacity: true },
    'Meals of all travellers, a class, no terminal at the start': {
      travelClass: 'Economy',
      tripDetails: {
        ...data.flightDetailCardProps.tripDetails,
        sourceAirportTerminal: undefined,
        travelersInfo: [
          { name: 'Asha Verma', ticketNo: '098-1', isLeadPax: true, ...guest },
          { name: 'Ravi Menon', ticketNo: '098-2', ...guest },
        ],
      },
    },
  }),

  BusDetailCard: inForms(BusDetailCard, data.busDetailCardProps, {
    'Not greyed out, with reasons': {
      reduceOpacity: false,
      outOfPolicyReasons: hotel.outOfPolicyReasons,
    },
  }),

  CabDetailCard: inForms(CabDetailCard, data.cabDetailCardProps, {
    'Not greyed out': { reduceOpacity: false },
  }),

  TrainDetailCard: inForms(TrainDetailCard, data.trainDetailCardProps, {
    'Not greyed out': { reduceOpacity: false },
  }),

  HotelDetailCard: inForms(HotelDetailCard, hotelDetail, {
    'Open, with a picture and a price': {
      item: {
        ...stay,
        enableViewMoreButton: false,
        imageBaseUrl: '/pictures/',
        mainImage: 'hotel/12/0.svg',
        price: '₹3600',
        roomTypeName: 'Deluxe room',
        ratePlanName: 'Room with breakfast and meals',
        isOutOfPolicy: true,
        paymentMode: 'Company account',
        actions: [...(stay.actions ?? []), { type: 'PAY_NOW', name: 'Pay now' }],
      },
    },
    'After the stay': {
      item: {
        ...stay,
        notificationText: payload.notificationText,
        actions: [
          { type: 'SUBMIT_REVIEW', name: 'Write a review' },
          { type: 'SUBMIT_POS', name: 'Submit the bill' },
          { type: 'VIEW_INVOICE', name: 'View the invoice' },
        ],
      },
    },
  }),

  InclusionSheet: () =>
    [false, true].map((isGreyedOut) => (
      <State key={String(isGreyedOut)} name={isGreyedOut ? 'Greyed out' : 'As it is'}>
        <InclusionSheet data={stay.inclusions ?? []} isGreyedOut={isGreyedOut} />
      </State>
    )),

  FlightDetailLoadingState,
  BusDetailLoadingState,
  TrainDetailLoadingState,
  CabDetailLoadingState,
  HotelDetailLoadingState,

  ItineraryHeader: inForms(ItineraryHeader, data.itineraryHeaderProps, {
    Cancelled: {
      status: cancelled,
      showApprovalStatus: false,
      paymentDeadline: undefined,
      cancelledMessage: 'The trip was cancelled by Ravi Menon.',
    },
  }),
  RemarksContainer: inForms(RemarksContainer, data.remarksContainerProps),

  PriceBreakupSheet: inForms(PriceBreakupSheet, data.priceBreakupSheetProps, {
    'Counted add-ons, and a free change': {
      data: {
        flightBreakup: {
          flightCharge: { count: 2, pricePerPax: 1200, price: 2400 },
          seat: { seatCount: 2, seatCharges: 300 },
          meal: { mealCount: 1, mealCharges: 250 },
        },
        flightModificationCharges: { amount: 0, convFeeWithGst: 0 },
        grandTotal: 2950.5,
      },
    },
  }),
  AddOnsInfo: inForms(AddOnsInfo, data.addOnsInfoInfoProps),
  CheaperFareInfo: inForms(CheaperFareInfo, data.cheaperFareInfoProps),
  RemarksInfo: inForms(RemarksInfo, data.remarksInfoProps),
  PolicyInfo: inForms(PolicyInfo, data.policyInfoProps, {
    'More than fit': { reasons: Array.from({ length: 20 }, () => payload.notificationText) },
  }),
  TravelersDetails: inForms(TravelersDetails, data.travelersDetailsProps),
  OtherDetails: inForms(OtherDetails, data.otherDetailsProps),
  RemoveItinerary: inForms(RemoveItinerary, data.removeItineraryProps, {
    'The second one, without its label': { itinerary: 2, showLabel: false, errorText: '' },
  }),

  TripStatus: inForms(TripStatus, data.tripStatusProps, {
    'Options are being picked': { statusObj: { key: 'IN_SHORTLISTING', value: 'In shortlisting' } },
  }),

  SoldOutTag: () => (
    <State name="As it is">
      <SoldOutTag />
    </State>
  ),

  InfoBox: () => (
    <>
      <State name="Asks, at the end of its card">
        <InfoBox isAlert showChevron text="Choose from 4 flights" onPress={report} />
      </State>
      <State name="Confirms, above a bar">
        <InfoBox actionsVisible text="You have chosen 2 flights" onPress={report} />
      </State>
    </>
  ),

  ModificationAlertBox: () => (
    <>
      <State name="As it is">
        <ModificationAlertBox msg={payload.notificationText} />
      </State>
      <State name="Another icon">
        <ModificationAlertBox
          msg="The fare has changed"
          icon={<Info width={16} height={16} stroke={Color.PASTEL_RED} />}
        />
      </State>
    </>
  ),

  ContactSupport: inForms(ContactSupport, data.contactSupportProps, {
    'Another label, greyed out': { item: { name: 'Call the hotel' }, isGreyedOut: true },
  }),

  ActionsInItinerary: () => (
    <State name="Every action">
      <View style={cardFrame}>
        <ActionsInItinerary actions={actions} onActionPress={report} />
      </View>
    </State>
  ),

  SubTripInfoComponent: () =>
    [false, true].map((greyedOut) => (
      <State key={String(greyedOut)} name={greyedOut ? 'Greyed out' : 'Every kind'}>
        <View style={cardFrame}>
          {Object.keys(SubTripInfoType).map((type) => (
            <SubTripInfoComponent
              key={type}
              type={type as InfoRowType}
              title={type}
              payload={{ ...payload, greyedOut }}
              onSubTripInfoPress={report}
              hideDropDown={type === 'NotificationText'}
            />
          ))}
        </View>
      </State>
    )),

  FieldStates,
};
