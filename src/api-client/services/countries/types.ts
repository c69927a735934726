export type Country = {
  isoCodeAlpha2: string;
  isoCodeAlpha3: string;
  countryNameEnglish: string;
  countryNameNorwegian: string;
};
