import { Strings } from '../../strings/corporate';
import { NamedLines } from '../parts/NamedLines';
import { type CabVehicle } from '../types';

/** Numbered where a booking has several vehicles. */
export const vehicleTitle = (index: number, count: number) =>
  [Strings.vehicle, count > 1 && index + 1, Strings.details].filter(Boolean).join(' ');

export const VehicleLines = ({ vehicle }: { vehicle: CabVehicle }) => (
  <NamedLines
    name={vehicle.vehicleName ?? Strings.carNa}
    details={[
      vehicle.vehicleNumber,
      vehicle.bookingId && `${Strings.bookingId}: ${vehicle.bookingId}`,
    ]}
  />
);
