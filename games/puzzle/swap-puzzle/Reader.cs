/*
 * Walks a reading thinker along a row of columns, again and again. Build puts the component and
 * its figure on one object, and the first frame starts Stroll, which runs as an endless coroutine.
 * At each column he stops, knocks, staggers under stars and goes round it, unless the last one
 * sends him back. Then he leaves for To, waits, and starts again at From.
 */
namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>A thinker who reads as he walks, and bumps into every column.</summary>
sealed class Reader : Component
{
    const float Beside = 78, InFront = 44, Dizzy = 1.5f, Away = 3.5f;

    static readonly Figure figure = Cast.Thinker with { InRight = Pictures.Reading, Stance = new(new(12, -92), new(44, -96), Tilt: 9) };

    static readonly Template stars = Bursts.Of(6, 130, scale: 1, Bursts.Star);

    readonly FigureView view = new(figure) { Also = [Gesture.Walk, Gesture.Stagger] };
    readonly AudioClip bump = Sounds.Effect("knock");

    /// <summary>In the order in which he comes to them.</summary>
    public required IReadOnlyList<SceneObject> Columns { get; init; }

    /// <summary>Where he comes from, and where he goes then; at the same side if the last column turns him back.</summary>
    public required float From { get; init; }

    public required float To { get; init; }

    public static SceneObject Build(float scale, float from, float to, params SceneObject[] columns)
    {
        var reader = new Reader { Columns = columns, From = from, To = to };
        return new SceneObject("Thinker", at: (from, Colonnade.Ground - 4), scale) { reader, reader.view };
    }

    protected override void OnFirstFrame() => Run(Stroll());

    IEnumerator<Wait> Stroll()
    {
        float ground = Object.WorldPosition.Y, size = Object.WorldScale;
        while (true)
        {
            Object.WorldPosition = new Vector2(From, ground);
            foreach (SceneObject column in Columns)
            {
                // The sign of the way lets him come from either side. At size 1, with a column at
                // 200 and him coming from the left, he stops at 122 and later goes on from 278.
                float way = MathF.Sign(column.WorldPosition.X - Object.WorldPosition.X), beside = way * Beside * size;
                yield return view.WalkTo(new Vector2(column.WorldPosition.X - beside, ground));
                bump.Play(0.35f);
                column.ShakePosition(5, 0.4f);
                stars.Copy(at: Object.WorldPosition + new Vector2(way * 30, 190) * size);
                view.Do(Gesture.Stagger);
                yield return Wait.Seconds(Dizzy);
                view.Do(Gesture.Idle);
                // Compares the side of To, counted from world x 0, with his direction. Walking
                // right with To at -700 he turns back here; with To at 700 he passes this column
                // too.
                if (column == Columns[^1] && MathF.Sign(To) != way) break;                      // back again
                // Steps down by InFront to pass before the column; unlike Beside, this distance is
                // not scaled with him.
                yield return view.WalkTo(new Vector2(column.WorldPosition.X, ground - InFront));
                yield return view.WalkTo(new Vector2(column.WorldPosition.X + beside, ground));
            }
            yield return view.WalkTo(new Vector2(To, ground));
            yield return Wait.Seconds(Away);
        }
    }
}
