import { Strings } from '../../strings/corporate';
import { joinWords } from '../../utils/words';
import { NamedLines } from '../parts/NamedLines';
import { type CabVehicle } from '../types';

/**
 * Returns the heading for a vehicle. The heading contains a number if there are several vehicles.
 */
export const vehicleTitle = (index: number, count: number) =>
  joinWords([Strings.vehicle, count > 1 && index + 1, Strings.details], ' ');

export const VehicleLines = ({ vehicle }: { vehicle: CabVehicle }) => (
  <NamedLines
    name={vehicle.vehicleName ?? Strings.carNa}
    details={[
      vehicle.vehicleNumber,
      vehicle.bookingId && `${Strings.bookingId}: ${vehicle.bookingId}`,
    ]}
  />
);
