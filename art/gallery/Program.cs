using System.Reflection;
using Art.Gallery;

// dotnet run --project art/gallery -- FOLDER [PART OF A SHEET'S NAME ...]
if (args.Length == 0)
{
    Console.Error.WriteLine("Saves all drawings as labelled sheets: dotnet run --project art/gallery -- FOLDER [people scenery ...]");
    return 1;
}

string folder = args[0], problem = "";
foreach (Sheet sheet in AllSheets().Where(sheet => args.Length == 1 || args[1..].Any(part => sheet.Name.Contains(part, StringComparison.OrdinalIgnoreCase))))
{
    try { sheet.Save(folder); }
    catch (Exception fault) { problem += $"{sheet.Name}: {fault}\n"; }
}
Console.Error.Write(problem);
return problem == "" ? 0 : 1;

// A sheet is any static field of that type in this project.
static IEnumerable<Sheet> AllSheets() =>
    from type in Assembly.GetExecutingAssembly().GetTypes()
    from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
    where field.FieldType == typeof(Sheet)
    select (Sheet)field.GetValue(null)!;
