namespace Art.Gallery;

static class InterfaceSheets
{
    static readonly Sheet icons = new("icons", 100, 100, columns: 10);

    static InterfaceSheets()
    {
        foreach (Icon icon in Enum.GetValues<Icon>()) icons.Add(icon.ToString(), pen => Icons.Draw(pen, icon, Cocoa, Clear(Plum, 0.3f)));
    }
}
