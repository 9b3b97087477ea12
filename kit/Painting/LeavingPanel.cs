using Kelmo;
using Kelmo.Games.Generics;
using Settings;

namespace Painting;

/// <summary>
/// Asks before a drawing is left, since its colours are gone then: the child's own picture on the wall, or an empty sheet. Who has
/// painted nothing yet is not asked, and the key that asks also goes back to the drawing.
/// </summary>
/// <param name="isPainted">Whether there is something to lose.</param>
public sealed class LeavingPanel(Func<bool> isPainted) : Component
{
    static readonly Picture example = Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Box(-160, -110, 320, 220, 0), -110, 60, Sky, Milk);
        pen.Mark(Shape.Oval(96, -58, 30, 30), Sun);
        pen.Mark(Shape.Oval(-60, 150, 190, 110), Meadow);
        pen.Mark(Shape.Oval(120, 160, 170, 100), Mix(Meadow, Olive, 0.5f));
        pen.At(-30, 92, 1.15f, () => Animals.Sheep.Standing.Draw(pen.Canvas));
    }, SkiaSharp.SKRect.Create(-160, -110, 320, 220));

    /// <summary>The colours have run off, and only the paper is left.</summary>
    static readonly Picture empty = Pen.Draw(pen =>
    {
        const float Foot = 122;
        SKPath puddle = Shape.Oval(-8, Foot, 112, 20);
        pen.Mark(puddle, Mix(Sky, Lake, 0.35f));
        foreach (var (x, y, wide, colour) in new[] { (-66f, -4f, 38f, Coral), (4, 5, 48, Meadow), (62, -6, 30, Sun) }) pen.Mark(Shape.Oval(x, Foot + y, wide, 8), colour, puddle);
        foreach (var (x, length, colour) in new[] { (-74f, 40f, Coral), (-32, 62, Sky), (12, 46, Meadow), (56, 30, Sun) }) pen.Fill(Shape.Tube(Shape.Svg($"M{x} 34V{34 + length}"), 19), colour, 3);
        pen.Fill(Shape.Box(-112, -116, 224, 160, 5), Milk, 4);
        pen.At(94, 112, 1, () => Ui.Seal(Icon.Home, Lake, 36).Draw(pen.Canvas));
    });

    readonly SceneObject panel = new("Leaving", active: false);

    readonly SceneObject paper = new("Paper") { new SceneObject("Sheet") { new PopIn(seconds: 0.3f), new Panel(1000, 560, Texts.Get("colours-go")) } };

    readonly Dusk dusk = new(0.5f);

    SceneObject? stay;
    Action leave = () => { };

    public bool IsOpen => panel.Active;

    /// <summary>What the child has made by now; left out, any picture stands for it.</summary>
    public Func<Picture>? Painting { get; set; }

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
        panel.Add(dusk);
        paper.Add(new SceneObject("Go", at: (320, -40))
        {
            new PopIn(seconds: 0.3f),
            new CardButton(empty, Texts.Get("leave-drawing"), Silver, () => leave(), width: 270, height: 330, wordSize: 26) { Once = true },
        });
        panel.Add(paper);
        panel.Add(new SpokenText(Texts.Get("colours-go")));
    }

    public void Ask() => Ask(GoOut);

    /// <param name="goOut">For this time.</param>
    public void Ask(Action goOut)
    {
        if (!isPainted())
        {
            goOut();
            return;
        }
        leave = goOut;
        Picture painted = OnTheWall(Painting?.Invoke() ?? example);
        stay?.Destroy();
        paper.Add(stay = new SceneObject("Stay", at: (-146, -14))
        {
            new PopIn(seconds: 0.3f),                                 // each card around its own middle: it doesn't run away from a finger
            new SceneObject("Card")
            {
                new Beckon(),
                new CardButton(painted, Texts.Get("go-on-painting"), Mix(Sun, Milk, 0.4f), dusk.WhenSeen(Stay), width: 580, height: 430, wordSize: 30)
                {
                    Key = Key.Enter, OtherKey = Key.Escape,
                },
            },
        });
        panel.Active = true;
    }

    void Stay() => panel.Active = false;

    /// <summary>In a frame that hangs on a nail, with the brush that goes on.</summary>
    static Picture OnTheWall(Picture painting) => Pen.Draw(pen =>
    {
        const float Widest = 440, Highest = 270, Frame = 15;
        SkiaSharp.SKRect drawn = painting.Bounds;
        float scale = MathF.Min(Widest / drawn.Width, Highest / drawn.Height), right = drawn.Width * scale / 2, foot = drawn.Height * scale / 2;
        SKPath field = Shape.Box(-right, -foot, 2 * right, 2 * foot, 4);
        pen.Stroke(Shape.Svg($"M{-right / 2} {-foot}L0 {-foot - 44}L{right / 2} {-foot}"), Chestnut, 6);
        pen.Fill(Shape.Oval(0, -foot - 46, 9, 9), Coral, 2);
        pen.Fill(Shape.Box(-right - Frame, -foot - Frame, 2 * (right + Frame), 2 * (foot + Frame), 10), Clay, 6);
        pen.Mark(field, Milk);
        pen.Inside(field, () => pen.At(-drawn.MidX * scale, -drawn.MidY * scale, scale, () => painting.Draw(pen.Canvas)));
        pen.At(right + 30, foot + 4, 1, () => Ui.Seal(Icon.Brush, Olive, 46).Draw(pen.Canvas));
    });
}
