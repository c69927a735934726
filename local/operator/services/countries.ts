import { on } from '../api/on';
import { countries } from '../catalogue/countries';

on('getAllCountries', () => countries);
