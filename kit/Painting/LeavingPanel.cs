using Kelmo;
using Kelmo.Games.Generics;
using Settings;

namespace Painting;

/// <summary>
/// Asks before a drawing is left, since its colours are gone then: a full page, or an empty one in the bin. Who has painted nothing yet
/// is not asked, and the key that asks also goes back to the drawing.
/// </summary>
/// <param name="isPainted">Whether there is something to lose.</param>
public sealed class LeavingPanel(Func<bool> isPainted) : Component
{
    static readonly Picture full = Pen.Draw(pen =>
    {
        Page(pen, Coral, Sun, Sky, Meadow);
        Seal(pen, Icon.Brush, Olive);
    }), thrownAway = Pen.Draw(pen =>
    {
        pen.At(-6, -34, 0.72f, () => Page(pen, Milk, Milk, Milk, Milk), degrees: -14);
        pen.Fill(Shape.Round(10, -78, 6, 78, 6, 62, 100, -62, 100), Silver, 6);
        foreach (int x in new[] { -34, 0, 34 }) pen.Stroke(Shape.Curve(x, 30, x * 0.94f, 56, x * 0.88f, 80), Clear(Cocoa, 0.5f), 7);
        pen.Fill(Shape.Box(-88, -6, 176, 22, 10), Silver, 4);
        Seal(pen, Icon.Home, Lake);
    });

    readonly SceneObject panel = new("Leaving", active: false);

    /// <summary>Where it leads; left out, to the menu of the drawing games.</summary>
    public Action GoOut { get; init; } = () =>
    {
        GameStatus.instance!.LoadedFromScene = true;
        Scenes.Load(FabricaMain.Name);
    };

    /// <summary>The way out, for the corner where it is in all games.</summary>
    public SceneObject Home => new("Leave", TopRow.Corner) { new RoundButton(Icon.Home, Lake, Ask, radius: 44) { Key = Key.Escape } };

    protected override void OnCreated()
    {
        Object.Add(panel);
        panel.Add(Ui.Dimmed(0.5f));
        panel.Add(new SceneObject("Paper")
        {
            new PopIn(seconds: 0.3f),
            new Panel(860, 520, Texts.Get("colours-go")),
            new SceneObject("Stay", at: (-200, -10)) { new Beckon(), new CardButton(full, Texts.Get("go-on-painting"), Meadow, Stay, width: 330, height: 340, wordSize: 30) { Key = Key.Enter, OtherKey = Key.Escape } },
            new SceneObject("Go", at: (210, -10)) { new CardButton(thrownAway, Texts.Get("leave-drawing"), Silver, GoOut, width: 270, height: 280, wordSize: 26) { Once = true } },
        });
        panel.Add(new SpokenText(Texts.Get("colours-go")));
    }

    public void Ask()
    {
        if (isPainted()) panel.Active = true;
        else GoOut();
    }

    void Stay() => panel.Active = false;

    static void Page(Pen pen, SKColor heart, SKColor sun, SKColor sky, SKColor grass)
    {
        pen.Fill(Shape.Box(-100, -90, 200, 180, 8), Milk, 4);
        pen.Fill(Shape.Box(-84, -74, 168, 90, 6), sky, 0);
        pen.Fill(Shape.Box(-84, 16, 168, 58, 6), grass, 0);
        pen.Fill(Shape.Oval(50, -42, 20, 20), sun, 3);
        pen.Fill(Shape.Heart(-14, 8, 46), heart, 5);
    }

    static void Seal(Pen pen, Icon way, SKColor colour) => pen.At(74, 66, 1, () => Ui.Seal(way, colour, 34).Draw(pen.Canvas));
}
