namespace Kelmo.Games.Generics;

/// <summary>Coloured paper that sails down over the whole screen, for ever.</summary>
public sealed class PaperRain : Component
{
    const int Pieces = 26;
    const float Golden = 0.618f;

    static readonly Picture[] papers =
    [
        .. from colour in new[] { Sun, Coral, Lake, Lilac, Olive }
           from path in new[] { Shape.Round(3, -9, -6, 9, -9, 10, 6, -8, 9), Shape.Oval(0, 0, 8, 8) }
           select Pen.Draw(pen => { pen.Line = 2.5f; pen.Fill(path, colour, 2); }),
    ];

    readonly Picture[] pictures = papers;                             // so that they are painted before the scene opens
    readonly List<SceneObject> pieces = [];
    float time;

    protected override void OnCreated()
    {
        for (int i = 0; i < Pieces; i++)
        {
            pieces.Add(new Prop(pictures[i * 3 % pictures.Length], scale: 1 + i % 3 * 0.25f, name: "Paper"));
            Object.Add(pieces[i]);
        }
        OnFrame();
    }

    /// <summary>Each on its own way, without any luck: mere looks must not use up the game's.</summary>
    protected override void OnFrame()
    {
        time += Time.RealDelta;
        Vector2 size = Camera.ScreenSize + new Vector2(0, 60);
        for (int i = 0; i < Pieces; i++)
        {
            float own = i * Golden % 1, fallen = (time * (0.13f + own * 0.1f) + i * 0.37f) % 1, swing = MathF.Sin(time * (1.5f + own) + i);
            pieces[i].Position = new Vector2((own - 0.5f) * size.X + swing * 26, (0.5f - fallen) * size.Y);
            pieces[i].Angle = swing * 40;
        }
    }
}
