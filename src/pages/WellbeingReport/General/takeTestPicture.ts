/*
 * Writes a fixed picture to disk and gives back the result of that write. The name is made once,
 * as the module loads, and serves every call.
 */
import { v4 as uuid } from 'uuid';
import { files } from '@/services/disk/files';

const picture =
  'iVBORw0KGgoAAAANSUhEUgAAADAAAAAwCAIAAADYYG7QAAAAp0lEQVR42u3Vuw2AMAwE0GzCiHQUrMMsMA01NalSEOfn2A6Ik6715RWR7bbjfFUcQAABBNAXQNc+xxkGIjV6JsfWKJkAAqgbNK2Lz+tAKdZgEMmy3kMxKGaZbuoUKP+3FG9ZHmTPqgKZsfwrDSBVVuhvBomzHs1MkAiL7OwCsVmZNgFQE6vYIwYqsiobhEEkq2lWBRRYjClFEC8AAQQQQAABBBBAfwfdNepDrcufKmQAAAAASUVORK5CYII=';
const name = `test-${uuid()}.png`;

/** In place of the camera, while the app is tested. */
export const takeTestPicture = () => files.write(name, picture);
