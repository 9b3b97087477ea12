using Dravon.Loading;
using Kelmo;
using Kelmo.Films;

namespace Painting;

/// <summary>What a week looks like, for games that come in all of them: its land, its people, its animals.</summary>
public static class WeekSights
{
    /// <summary>Where its story begins; who draws isn't sent into a storm.</summary>
    public static Picture Land => Places.First();

    /// <summary>What one sees of it from afar, over a wall: never a room.</summary>
    public static Picture FarLand => Places.First(place => !rooms.Contains(place));

    static IEnumerable<Picture> Places => ThemeBook.Now.Film.Scenes.Select(scene => scene.Place).Where(place => place != Scenery.StormySea).Append(Scenery.Hills);

    static readonly Picture[] rooms =
    [
        Scenery.House, Scenery.UpperRoom, Scenery.Stable, Scenery.Temple, Scenery.Palace, Scenery.Prison, Scenery.Cave, Scenery.ArkInside, Scenery.PharaohsHall, Scenery.LionsDen,
        Scenery.UnderWater, Scenery.Stage, Scenery.Sides,
    ];

    /// <summary>Those on the pages to colour come first: they are the ones that a child knows.</summary>
    public static Figure[] People => [.. Roles().OfType<Figure>(), Cast.Kiro, Cast.Nuva];

    public static Animal[] Animals => [.. Roles().OfType<Animal>()];

    /// <summary>Somebody of the week, counted on beyond the last.</summary>
    public static Figure Person(int number) => People is var people ? people[number % people.Length] : null!;

    /// <summary>A game's tune sounds a little different each week, though it stays the game's own.</summary>
    public static Dress Dress(Dress own) => own with { Shift = own.Shift + (int)AppController.SELECTED_WEEK % 3 - 1 };

    static IEnumerable<object> Roles()
    {
        ThemeBook book = ThemeBook.Now;
        return book.Drawings.SelectMany(drawing => drawing.Items).Select(item => item.Drawn).Concat(book.Things.Select(thing => thing.Drawn))
            .Distinct().Where(Wardrobe.Knows).Select(name => Wardrobe.Role(name, 0));
    }
}
