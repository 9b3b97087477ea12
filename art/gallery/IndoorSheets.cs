/*
 * Shows three rooms on a sheet, and on a screen how a barn, people and a counter go together.
 */
namespace Art.Gallery;

/// <summary>Rooms from close by, each with another view, and how people stand in one.</summary>
static class IndoorSheets
{
    static readonly Sheet rooms = new("indoors", 560, 315, columns: 3)
    {
        { "Barn", Indoors.Barn(Scenery.WheatField) }, { "School", Indoors.School(Scenery.Sea) }, { "Counter", Indoors.Counter(Clay) },
    };

    /// <summary>
    /// The counter follows the people so that it stands before them, and the bread comes last to
    /// lie on it.
    /// </summary>
    static readonly Screen together = new("indoors-together", scene => scene.Add(
        new Prop(Indoors.Barn(Scenery.WheatField)),
        new Person(Cast.Martha, (-60, -300), 1.7f, Gesture.Glad), new Person(Cast.Kiro, (170, -262), 1.7f, Gesture.Cheer),
        new Prop(Indoors.Counter(Clay)),
        new Prop(Pen.Draw(Things.BreadBasket), at: (-360, -220)), new Prop(Pen.Draw(Things.Loaf), at: (60, -240), scale: 1.3f)));
}
