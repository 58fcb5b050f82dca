/*
 * Gathers the demo world behind one import and adds lookups over its cities and hotels.
 */
import { cities, type City } from './cities';
import { hotels, type Hotel } from './hotels';
import { sameName } from './names';

export * from './chain';
export * from './cities';
export * from './credits';
export * from './geography';
export * from './hotels';
export * from './names';
export * from './offers';
export * from './price';
export * from './rooms';
export * from './stay';

export const findCity = (name: string): City | undefined =>
  cities.find((city) => sameName(city.name, name));

/**
 * Compares cities by identity, so a copy of a city with the same name finds no hotels.
 */
export const hotelsOf = (city: City): Hotel[] => hotels.filter((hotel) => hotel.city === city);

export const findHotel = (id: number | undefined): Hotel | undefined =>
  hotels.find((hotel) => hotel.id === id);
