using System.Reflection;
using Art.Gallery;

// dotnet run --project art/gallery -- FOLDER [PART OF A SHEET'S NAME ...]
if (args.Length == 0)
{
    Console.Error.WriteLine("Saves all drawings as labelled sheets: dotnet run --project art/gallery -- FOLDER [people scenery ...]");
    return 1;
}

if (args is ["--poster", string poster, .. string[] pictures])
{
    Poster.Save(poster, pictures);                                    // art/screens/make asks for it
    return 0;
}

string folder = args[0], problem = "";
foreach (IPage page in AllPages().Where(page => args.Length == 1 || args[1..].Any(part => page.Name.Contains(part, StringComparison.OrdinalIgnoreCase))))
{
    try { page.Save(folder); }
    catch (Exception fault) { problem += $"{page.Name}: {fault}\n"; }
}
Console.Error.Write(problem);
return problem == "" ? 0 : 1;

static IEnumerable<IPage> AllPages() =>
    from type in Assembly.GetExecutingAssembly().GetTypes()
    from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
    where field.FieldType.IsAssignableTo(typeof(IPage))
    select (IPage)field.GetValue(null)!;
