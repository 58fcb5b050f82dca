/**
 * The rooms that a link asks for, in lists of equal length. Without a rate plan for each the plain
 * one stands in; without a type and guests for each the hotel chooses.
 */
export function readLinkedRooms(
  occupancy: string[] = [],
  roomTypes: string[] = [],
  ratePlans: string[] = [],
) {
  if (roomTypes.length === 0 || roomTypes.length !== occupancy.length) return undefined;
  const hasPlans = ratePlans.length === roomTypes.length;
  const rooms = roomTypes.map((roomType, index) => ({
    roomTypeId: parseInt(roomType, 10),
    occupancy: parseInt(occupancy[index] ?? '', 10),
    ratePlan: (hasPlans && ratePlans[index]) || 'EP',
  }));
  return rooms.every((room) => room.roomTypeId && room.occupancy) ? rooms : undefined;
}
