namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>Who lives at the banks: women who wash, a fisher, somebody who fetches water. At the end the steps of the palace.</summary>
static class Shores
{
    const float Pixel = 1 / 72f, Side = 7.95f;

    static readonly Figure
        washes = Cast.Maid with { InRight = Held.BlueCloth, Stance = Pose.Hold },
        fetchesWater = Cast.MosesMother with { InRight = Held.Jar, Stance = Pose.Hold, Mood = Mood.Happy },
        fishes = Cast.Aaron with { InRight = Held.Net, Stance = Pose.Hold };

    /// <summary>Those whom the basket meets at once.</summary>
    public static SceneObject[] AtFirst() => [AtBank(washes, -Side, 0.6f), AtBank(fishes, Side, 3.6f)];

    /// <summary>On the raft: puts the next ones there where they can't be seen yet.</summary>
    public static SceneObject[] Ahead(SceneObject shores)
    {
        Template At(Figure figure, float x) => new(() => AtBank(figure, x, 0));
        bool IsOn() => NM2_GameManager.instance.isPlaying && NM2_MoisesManager.instance.canMove;
        return
        [
            new SceneObject("Ahead", at: (0, 7.5f))
            {
                new Oncoming(At(washes, -Side), At(fishes, Side), At(fetchesWater, -Side), At(washes, Side))
                {
                    Along = shores, From = 6, To = 9, Runs = IsOn, IsVaried = true,
                },
                new Arrival(shores),
            },
        ];
    }

    static SceneObject AtBank(Figure figure, float x, float y) => new("At the bank", at: (0, y))
    {
        new Person(figure, at: (x, 0), scale: 0.95f * Pixel, Gesture.Wave),
    };

    /// <summary>In the last seconds the palace comes in sight, and the princess waits at the water.</summary>
    sealed class Arrival(SceneObject shores) : Component
    {
        const int SecondsLeft = 7;

        protected override void OnFrame()
        {
            NM2_UIController clock = NM2_UIController.instance;
            if (!NM2_GameManager.instance.isPlaying || clock.GetMinutes() > 0 || clock.GetSeconds() > SecondsLeft) return;
            shores.Add(new SceneObject("Palace", at: (Side - 0.9f, Object.WorldPosition.Y + 1))
            {
                new Prop(Pictures.PalaceSteps, scale: Pixel), new Person(Cast.PharaohsDaughter, at: (0.2f, -0.9f), scale: 1.05f * Pixel, Gesture.Wave),
            });
            Enabled = false;
        }
    }
}
