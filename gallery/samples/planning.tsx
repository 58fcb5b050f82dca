import {
  BaggageAddOn,
  BusSearchResultCard,
  BusStop,
  CheapFlightOption,
  data,
  FlightDetails,
  FlightFarePlanCard,
  FlightPreferenceCard,
  FlightPreferenceLoadingState,
  FlightSearchResultCard,
  HotelFarePlanCard,
  HotelPreferenceCard,
  HotelPreferenceLoadingState,
  HotelSearchResultCard,
  MealAddOn,
  TravellerSelection,
} from '@tarvilo/ui-kit';
import { type ComponentProps } from 'react';
import { inForms } from '../forms';
import { type Samples } from '../sample';

const report = (what: string) => () => console.log(what);

const {
  busSearchResultCardProps: bus,
  flightPreferenceCardProps: preferredFlight,
  flightSearchResultCardProps: foundFlight,
  hotelPreferenceCardProps: preferredHotel,
  hotelSearchResultCardProps: foundHotel,
  mealAddOnProps: meal,
  travellerSelectionProps: travellers,
} = data;

const noPreference = { preference: undefined, disablePref: false };

export const planning: Samples = {
  FlightPreferenceCard: inForms(FlightPreferenceCard, preferredFlight, {
    'Without a preference': { flightInfo: { ...preferredFlight.flightInfo, ...noPreference } },
    Locked: { flightInfo: { ...preferredFlight.flightInfo, disablePref: true } },
    'Next to the return flights': { width: 270 },
    'Shrunk to a narrow card': { width: 120, height: 130, opacity: 0 },
  }),

  FlightSearchResultCard: inForms(FlightSearchResultCard, foundFlight, {
    'On the same day, within the policy': {
      displayShortStop: false,
      flightInfo: {
        ...foundFlight.flightInfo,
        airlineTailIcon: '/pictures/brand/monsoon.svg',
        airlineName: 'Monsoon Airways of the Western Coast',
        departureTime: '18:30',
        arrivalTime: '20:20',
        arrivalDepartureDayDifference: 0,
        isOutOfPolicy: false,
      },
    },
  }),

  CheapFlightOption: inForms(CheapFlightOption, data.cheapFlightOptionProps, {
    'A large saving': { priceDifference: 123456, onIgnore: report('Ignored') },
  }),

  FlightDetails: inForms(FlightDetails, data.flightDetailsProps, {
    'One flight': { flightItineraries: data.flightDetailsProps.flightItineraries?.slice(0, 1) },
  }),

  HotelPreferenceCard: inForms(HotelPreferenceCard, preferredHotel, {
    'One picture, no preference yet': {
      item: {
        ...preferredHotel.item,
        ...noPreference,
        hotelImages: preferredHotel.item.hotelImages?.slice(0, 1),
        gstIncluded: false,
      },
    },
    'Without content': {
      offline: true,
      item: { ...preferredHotel.item, starRating: 3, disablePref: false },
    },
  }),

  HotelSearchResultCard: inForms(HotelSearchResultCard, foundHotel, {
    'Prices still loading': { showLoader: true },
    'Hardly rated, without pictures': {
      item: { ...foundHotel.item, hotelImages: [], ratingScore: 1.5, colleaguesCount: 0 },
    },
    'Sold out': { item: { ...foundHotel.item, isSoldOut: true } },
  }),

  FlightFarePlanCard: inForms(FlightFarePlanCard, data.flightFarePlanProps, {
    'A fare of the company, not chosen': {
      isSelected: false,
      isOutOfPolicy: false,
      isCorporateCodeFare: true,
      planDetails: [{ title: 'Meals', value: 'Included', textColor: 'green' }],
    },
  }),

  HotelFarePlanCard: inForms(HotelFarePlanCard, data.hotelFarePlanProps, {
    'Without tags, with a line': {
      planTitle: 'Room only',
      isSelected: false,
      isOutOfPolicy: false,
      isFreeCancellation: false,
      gstIncluded: true,
      separatorShow: true,
    },
  }),

  MealAddOn: inForms(MealAddOn, meal, {
    Free: { isLcc: false, isSelected: false, data: { description: 'Vegetable biryani' } },
  }),

  BaggageAddOn: inForms(BaggageAddOn, data.baggageAddOnProps, { Chosen: { isSelected: true } }),

  TravellerSelection: inForms(TravellerSelection, travellers, {
    'Meals, with and without a price': {
      travellersInfo: [
        { fullName: 'Asha Verma', passengerId: '1', isSelected: true, infoText: 'Meal added' },
        { fullName: 'Ravi Menon', passengerId: '2', infoText: 'Meal added', price: '₹450' },
        { fullName: 'Meera Joshi', passengerId: '3', placeholder: 'Select meal', price: '₹0' },
      ],
    },
  }),

  BusSearchResultCard: inForms(BusSearchResultCard, bus, {
    'Many seats, on the same day': {
      item: {
        ...bus.item,
        seatsLeft: '16',
        isNextDay: false,
        isOutOfPolicy: false,
        arrivalDepartureDayDifference: 0,
      },
    },
  }),

  BusStop: inForms(BusStop, data.busStopProps, { 'Not chosen': { isSelected: false } }),

  HotelPreferenceLoadingState: inForms<ComponentProps<typeof HotelPreferenceLoadingState>>(
    HotelPreferenceLoadingState,
    { onBackClick: report('Back') },
    { 'Hotels without content': { offline: true } },
  ),

  FlightPreferenceLoadingState: inForms<ComponentProps<typeof FlightPreferenceLoadingState>>(
    FlightPreferenceLoadingState,
    { onBackClick: report('Back') },
    { 'With a flight back': { includeReturnFlight: true } },
  ),
};
