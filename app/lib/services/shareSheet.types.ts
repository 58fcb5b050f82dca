export interface SharedText {
  message: string;
  title: string;
}

export interface SharedLink extends SharedText {
  link: string;
}
