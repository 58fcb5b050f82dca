/**
 * The rooms that a link asks for, read item by item from its lists. Without a rate plan for each
 * room, all get the plain one. Without a type and guests for each, the hotel chooses the rooms.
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
