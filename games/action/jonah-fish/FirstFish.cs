/*
 * Keeps a pointing hand on one wanted fish that is in view, moves it to another when that fish no
 * longer fits, and ends once the stage is no longer new.
 */
namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>A hand that follows the first fish and taps it, until the child has found one.</summary>
sealed class FirstFish(HJ1_StageManager stage) : Component
{
    HJ1_FishController? shown;
    SceneObject? hand;

    protected override void OnFrame()
    {
        if (!stage.IsNew) Object.Destroy();
        // The present fish is kept as long as it fits, so the hand doesn't jump between fish.
        if (!stage.IsPlaying || shown.Alive() && stage.IsWanted(shown) && IsSeen(shown)) return;
        hand?.Destroy();
        hand = null;
        shown = Scenes.FindAll<HJ1_FishController>().FirstOrDefault(fish => stage.IsWanted(fish) && IsSeen(fish));
        if (shown is HJ1_FishController fish) Object.Add(hand = new SceneObject("Hand") { new PointingHand(default(Vector2)) { Moving = () => [fish.Object.WorldPosition] } });
    }

    static bool IsSeen(HJ1_FishController fish) => MathF.Abs(fish.Object.WorldPosition.X - Camera.Position.X) < Camera.ScreenSize.X / 2 - 60;
}
