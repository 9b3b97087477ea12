using System.Reflection;

namespace Art;

/// <summary>
/// Finds drawings by the names that stand in data files: "Mary", "Donkey", "Manger", or a thing with its colour,
/// "Lily Milk". The sheets of the gallery show them all.
/// </summary>
public static class Named
{
    public static Picture Picture(string name)
    {
        string[] words = name.Split(' ');
        if (Person(words[0]) is Figure person) return person.Picture();
        if (Animal(words[0]) is Animal animal) return animal.Standing;
        object[] colours = [.. words.Skip(1).Select(word => (object)Colour(word))];
        MethodInfo drawing = typeof(Things).GetMethod(words[0], [typeof(Pen), .. colours.Select(_ => typeof(SKColor))])
            ?? throw new ArgumentException($"There is no drawing \"{name}\"; some need a colour, like \"Bush Olive\"");
        return Pen.Draw(pen => drawing.Invoke(null, [pen, .. colours]));
    }

    /// <summary>What has that name, alive: people and animals breathe and blink.</summary>
    public static Visual View(string name, bool facesLeft = false)
    {
        if (Person(name) is Figure person) return new FigureView(person) { FacesLeft = facesLeft };
        return Animal(name) is Animal animal ? animal.View(flip: facesLeft) : new Image(Picture(name)) { Flip = facesLeft };
    }

    /// <summary>Somebody of the cast, for views that move; nothing if there is nobody of that name.</summary>
    public static Figure? Person(string name) => Field<Figure>(typeof(Cast), name);

    public static Picture Scenery(string name) => Field<Picture>(typeof(Scenery), name) ?? throw new ArgumentException($"There is no scenery \"{name}\"");

    public static Animal? Animal(string name) => Field<Animal>(typeof(Animals), name);

    /// <summary>A colour of the palette.</summary>
    public static SKColor Colour(string name) =>
        typeof(Pal).GetField(name)?.GetValue(null) as SKColor? ?? throw new ArgumentException($"The palette has no \"{name}\"");

    static T? Field<T>(Type table, string name) where T : class => table.GetField(name)?.GetValue(null) as T;
}
