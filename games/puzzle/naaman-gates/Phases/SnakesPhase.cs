/*
 * Builds the fourth phase, with four hatches over niches in shuffled places. The number of a gate,
 * not its place, says what it hides: 0 and 1 a plank, 2 and 3 a snake. A plank gate sends its
 * plank to the bridge as it starts to move; a snake gate makes the phase deaf first, and when it
 * has moved HN2_Fase4Manager brings out both snakes and loses the phase.
 */
namespace Kelmo.Games.HistoriaNaama2;

/// <summary>A bridge lacks two planks. They wait behind two of four gates; behind the other two sits a snake.</summary>
static class SnakesPhase
{
    const float Gap = 860, Top = 96;

    static readonly float[] places = [180, 346, 512, 678];

    static readonly Picture snake = Animals.Snake.Standing;

    public static SceneObject Build()
    {
        List<int> order = [0, 1, 2, 3];
        order.Shuffle();
        var snakes = new HN2_Fase4Manager();
        var dens = new List<Image>();
        var phase = new SceneObject("Phase 4")
        {
            new HN2_FaseManager(4) { numberOfObstacles = 2, pathToVictory = [576, Hill.Phase] }, snakes,
            new Prop(Pictures.Gap, at: (Gap, Hill.Ground), order: 1),
        };
        for (int i = 0; i < places.Length; i++)
        {
            // With order [2, 0, 3, 1], gate 0 with its plank stands at 512 and gate 2 with its
            // snake at 678. The actions below use x, place and isLeft, which are new in each
            // round; i itself is shared by the whole loop and would be 4 by the time they run.
            float x = places[order[i]];
            bool isRight = i < 2, isLeft = i == 2;
            SceneObject den = new Prop(isRight ? Pictures.PlankNiche : Pictures.SnakeNiche, at: (x, Top - 78));
            phase.Add(den);
            var gate = new HN2_GateClickBehaviour { imRightMove = isRight };
            if (isRight)
            {
                Vector2 place = new(Gap, Hill.Ground - 8 - i * 26);
                phase.Add(new Prop(Pictures.MissingPlank, at: (place.X, place.Y), order: 2));
                gate.OnMoving = () =>
                {
                    den.Find<Image>()!.Picture = Pictures.EmptyNiche;
                    Lay(phase, from: new(x, Top - 78), place);
                };
            }
            else
            {
                SceneObject body = new("Snake", at: (x, Top - 120), order: 30, active: false) { new Image(snake) };
                snakes.snakes.Add(body);
                phase.Add(body);
                dens.Add(den.Find<Image>()!);
                gate.OnMoving = () => phase.Deaf = true;              // else who taps all four at once is through before they come
                gate.OnMoved = () =>
                {
                    foreach (Image left in dens) left.Picture = Pictures.EmptyNiche;      // all of them come
                    if (isLeft) snakes.MoveSnakeLeft();
                    else snakes.MoveSnakeRight();
                };
            }
            // The hatch hangs by its upper left corner and is 138 by 156, so 69 to the left and 78
            // above the niche's middle it covers the niche exactly.
            phase.Add(Gates.Of($"Gate {i}", Pictures.Hatch, at: (x - 69, Top), gate));
        }
        phase.Add(HN2_HeartManager.Build(Hill.Phase - 150));
        return phase;
    }

    static void Lay(SceneObject phase, Vector2 from, Vector2 place)
    {
        var plank = new SceneObject("Plank", at: (from.X, from.Y), order: 8) { new Image(Pictures.Plank) };
        phase.Add(plank);
        plank.Angle = 52;
        plank.TurnTo(0, 1);
        plank.HopTo(place, 60, 1).Then(() => Sounds.Effect("fits").Play());
    }
}
