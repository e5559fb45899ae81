using Tallowmark.Content;

// Runs at the end of its own build and makes the files that stand beside the game as "assets".
var (tables, made) = (args[0], args[1]);

var texts = Directory.GetFiles(tables, "*.csv").ToDictionary(file => Path.GetFileNameWithoutExtension(file), File.ReadAllText);
Files.MakeFolder(made);
var bundle = Path.Combine(made, "InfoData");
// written aside first, so that a broken build leaves no half file that looks new
Files.Write(bundle + ".new", TableBundle.Pack(texts, KeyNames.BundleKey));
Files.Replace(bundle + ".new", bundle);
