/*
 * Supplies the travellers and companies that a guest starts with, chosen by user id: `ishani` gets
 * entries, and other ids get an empty list. Two travellers are written out and twelve are made
 * from `friends`, which gives fourteen. The friends' mobile numbers count up from 9000000101 to
 * 9000000112, and their email addresses come from the first name alone, so first names must
 * differ.
 */
import { ishani } from './people';

// prettier-ignore
const friends = [
  ['Kavya', 'Menon'], ['Arnav', 'Patil'], ['Meher', 'Sodhi'], ['Tanvi', 'Kulkarni'],
  ['Rohan', 'Veldi'], ['Zoya', 'Ansari'], ['Nikhil', 'Bose'], ['Sara', 'Dsouza'],
  ['Yash', 'Gokhale'], ['Ananya', 'Lal'], ['Farhan', 'Qazi'], ['Lakshmi', 'Nair'],
] as const;

/**
 * The travellers that a guest has saved from the start. The first guest has more than one page of
 * them, and one is from abroad.
 */
export const firstTravellers = (userId: number) =>
  userId === ishani
    ? [
        {
          firstName: 'Ishani',
          lastName: 'Tolani',
          email: 'ishani@example.in',
          mobile: '9000000001',
          countryCode: '91',
          isoCode: 'IN',
        },
        {
          firstName: 'Maya',
          lastName: 'Collins',
          email: 'maya@example.com',
          mobile: '2025550143',
          countryCode: '1',
          isoCode: 'US',
        },
        ...friends.map(([firstName, lastName], index) => ({
          firstName,
          lastName,
          email: `${firstName.toLowerCase()}@example.in`,
          mobile: String(9_000_000_101 + index),
          countryCode: '91',
          isoCode: 'IN',
        })),
      ]
    : [];

/**
 * Builds new objects on each call, so a caller can change its list without altering what a later
 * call returns.
 */
export const firstCompanies = (userId: number) =>
  userId === ishani
    ? [
        {
          gstin: '08ABCDE1234F1Z5',
          companyName: 'Kesar Textiles',
          address: '2 Saffron Road, Kesarpur',
        },
        {
          gstin: '29FGHIJ5678K1Z3',
          companyName: 'Silver Oak Software',
          address: '14 Granite Park, Suryanagar',
        },
      ]
    : [];
