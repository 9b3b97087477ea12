namespace Kelmo.Games.JardimDeSalomao;

/// <summary>The bed under the finger shines, and the same one in the drawing: so one finds one's place.</summary>
/// <param name="here">In the garden.</param>
/// <param name="there">In the drawing, which has the same middle as its parent.</param>
sealed class FingerShine(SceneObject here, SceneObject there) : Component
{
    protected override void OnFrame()
    {
        Vector2 place = Object.ToOwn(Input.Pointer.Position) / Pictures.Bed + new Vector2(SS1_DrawInfos.Side / 2f);
        int column = (int)MathF.Floor(place.X), row = SS1_DrawInfos.Side - 1 - (int)MathF.Floor(place.Y);
        bool isOver = column is >= 0 and < SS1_DrawInfos.Side && row is >= 0 and < SS1_DrawInfos.Side;
        here.Active = there.Active = isOver;
        if (isOver) here.Position = there.Position = Pictures.PlaceOf(row * SS1_DrawInfos.Side + column);
    }
}
