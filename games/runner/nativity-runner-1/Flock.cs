/*
 * Keeps one sheep for each letter of "lane-name", hidden until LaneManager.Collected holds its
 * number. Then Join shows it where the rider is, and from that frame on it glides to its own place
 * behind.
 */
namespace Kelmo.Games.Nascimento.Shepherds;

/// <summary>Each sheep with a letter that was caught runs on behind the donkey, in its place of the name.</summary>
sealed class Flock : Component
{
    const float Catching = 2.2f, Size = 0.74f, First = -5.5f, Apart = 0.85f;

    readonly AudioClip bleat = Sounds.Effect("sheep");
    readonly SceneObject[] sheep = [.. Texts.Get("lane-name").Select(letter => new SceneObject($"Sheep {letter}", scale: Size * LaneRun.Pixel, active: false)
    {
        new LivingView(new LetterSheep($"{letter}")),
    })];
    LanePlayer rider = null!;
    LaneManager manager = null!;

    protected override void OnCreated() => Object.Add(sheep);

    protected override void OnFirstFrame() => (rider, manager) = (Scenes.Find<LanePlayer>()!, Scenes.Find<LaneManager>()!);

    protected override void OnFrame()
    {
        for (int i = 0; i < sheep.Length; i++)
        {
            // Collected counts letters from 1, the array from 0.
            if (!manager.Collected.Contains(i + 1)) continue;
            if (!sheep[i].Active) Join(sheep[i]);
            // The first letter runs 5.5 behind the rider and the fifth 2.1, so the name reads from
            // left to right.
            Vector2 goal = new(rider.Object.X + First + i * Apart, Math.Clamp(rider.Object.Y + (i % 2 == 0 ? 0.5f : -0.45f), -4.75f, -0.65f));
            // The exponent makes the glide independent of the frame rate: in 0.1 seconds about a
            // fifth of the way left is covered.
            sheep[i].Position += (goal - sheep[i].Position) * (1 - MathF.Exp(-Catching * Time.Delta));
            sheep[i].Order = LaneRun.OrderAt(sheep[i].Y);
        }
    }

    void Join(SceneObject it)
    {
        it.Position = rider.Object.Position;
        it.Active = true;
        bleat.Play(0.4f);
    }
}
