/** Tells the user something in passing. */
export { toast } from 'sonner';
