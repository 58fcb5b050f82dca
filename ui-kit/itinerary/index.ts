export { BusDetailCard } from './bus/BusDetailCard';
export { BusItineraryCard } from './bus/BusItineraryCard';
export { CabDetailCard } from './cab/CabDetailCard';
export { CabItineraryCard } from './cab/CabItineraryCard';
export { ContactSupport } from './ContactSupport';
export { FlightDetailCard } from './flight/FlightDetailCard';
export { FlightItineraryCard } from './flight/FlightItineraryCard';
export { HotelItineraryCard } from './hotel/HotelItineraryCard';
export { ModificationAlertBox } from './ModificationAlertBox';
export { TrainDetailCard } from './train/TrainDetailCard';
export { TrainItineraryCard } from './train/TrainItineraryCard';
export { TripStatus } from './TripStatus';
export { HotelDetailCard } from './hotel/HotelDetailCard';
export { InclusionSheet } from './hotel/InclusionSheet';
export { AddOnsInfo } from './sheets/AddOnsInfo';
export { CheaperFareInfo } from './sheets/CheaperFareInfo';
export { OtherDetails } from './sheets/OtherDetails';
export { PolicyInfo } from './sheets/PolicyInfo';
export { PriceBreakupSheet } from './sheets/PriceBreakupSheet';
export { RemarksInfo } from './sheets/RemarksInfo';
export { TravelersDetails } from './sheets/TravelersDetails';
export { HotelDetailLoadingState } from './skeletons/HotelDetailLoadingState';
export {
  BusDetailLoadingState,
  CabDetailLoadingState,
  FlightDetailLoadingState,
  TrainDetailLoadingState,
} from './skeletons/LegLoadingStates';
export { ItineraryHeader } from './trip/ItineraryHeader';
export { RemarksContainer } from './trip/RemarksContainer';
export { RemoveItinerary } from './trip/RemoveItinerary';
