namespace MuralhasDeJerico2;

/// <summary>The line across the road, and a gate that closes behind the car until it has been round the city.</summary>
sealed class FinishLine(MJ2_CarController car, SceneObject barrier, SceneObject pole, float farSide) : Component
{
    const float Half = 0.6f, Clear = 2.1f, Wide = 2.2f, DegreesPerSecond = 120, Open = 80;

    protected override void OnFrame()
    {
        Vector2 way = car.Object.WorldPosition - Object.WorldPosition;
        if (MathF.Abs(way.X) < Wide && MathF.Abs(way.Y) < Half) car.OnLine();
        else car.LeaveLine();
        if (car.Object.WorldPosition.X > farSide) barrier.Active = false;
        else if (car.HasCrossed && MathF.Abs(way.X) < Wide && way.Y > Clear) (barrier.Active, car.HasCrossed) = (true, false);
        pole.Angle = Smooth.Towards(pole.Angle, barrier.Active ? 0 : Open, DegreesPerSecond * Time.Delta);
    }
}
