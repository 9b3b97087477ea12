namespace Brotevo;

/// <summary>Noah's ark: it pours, until one comes out under the rainbow.</summary>
public sealed class WeekThirtyTwoGameManager : StandardWeekManager
{
    internal override void Dress(Scene scene, LevelMap map) => scene.Add(Downpour.Over(map));
}
