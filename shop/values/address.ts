/** A path of this server that answers and pages show as an absolute address, under whatever name the client called. */
export class Address {
  constructor(readonly path: string) {}
}

export const absolute = (path: string) => new Address(path);

/** A file of the folder `pictures`: a picture, a document or a video. */
export const media = (file: string) => absolute(`/media/${file}`);
