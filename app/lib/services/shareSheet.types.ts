export interface SharedLink {
  message: string;
  link: string;
  title: string;
}
