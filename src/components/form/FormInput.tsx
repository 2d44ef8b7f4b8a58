import { FormDate } from "./FormDate";
import { FormMap } from "./FormMap";
import { FormOption } from "./FormOption";
import { FormUpload } from "./FormUpload";
import TextFormInput from "./TextFormInput";

/** The fields of the long forms. Each keeps its value in the form, under its `name` or, without one, its `label`. */
export const FormInput = { Text: TextFormInput, Option: FormOption, Date: FormDate, Map: FormMap, Upload: FormUpload };
