namespace Kelmo.Games.JardimDeSalomao;

/// <summary>The bed under the finger shines, and its pane in the window, and a ray of sun joins them: so one finds one's place.</summary>
/// <param name="here">Among the beds, as this is.</param>
/// <param name="there">In the drawing.</param>
/// <param name="ray">From one to the other.</param>
/// <param name="seen">What can be seen of both.</param>
sealed class FingerShine(SceneObject here, SceneObject there, Line ray, Func<Section> seen) : Component
{
    protected override void OnFrame()
    {
        Vector2 place = Object.ToOwn(Input.Pointer.Position) / Pictures.Bed + new Vector2(SS1_DrawInfos.Side / 2f);
        int column = (int)MathF.Floor(place.X), row = SS1_DrawInfos.Side - 1 - (int)MathF.Floor(place.Y);
        bool isOver = seen().Contains(column, row);
        here.Active = there.Active = isOver;
        ray.Clear();
        if (isOver) here.Position = there.Position = Pictures.PlaceOf(row * SS1_DrawInfos.Side + column);
        if (!isOver) return;
        ray.Add(ray.Object.ToOwn(there.WorldPosition));
        ray.Add(ray.Object.ToOwn(here.WorldPosition));
    }
}
