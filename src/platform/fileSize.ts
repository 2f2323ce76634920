/*
 * Looks up a file's size by URI; a throw becomes a rejection.
 */
import { File } from 'expo-file-system';

export const fileSize = async (uri: string): Promise<number> => new File(uri).size;
