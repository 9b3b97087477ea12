namespace MuralhasDeJerico2;

/// <summary>
/// The line across the road, and a gate that closes behind the car until it comes round the lower corner on the far
/// side of the city. Who turns back, or drives to and fro over the line, has done no round.
/// </summary>
sealed class FinishLine(MJ2_CarController car, SceneObject barrier, SceneObject pole, float farSide) : Component
{
    const float Half = 0.6f, Clear = 2.1f, Wide = 2.2f, DegreesPerSecond = 120, Open = 80;

    bool comesRound;

    protected override void OnFrame()
    {
        Vector2 way = car.Object.WorldPosition - Object.WorldPosition;
        bool isOnThisRoad = MathF.Abs(way.X) < Wide;
        if (car.Object.WorldPosition.X > farSide && way.Y < 0) (comesRound, barrier.Active) = (true, false);
        else if (comesRound && isOnThisRoad && MathF.Abs(way.Y) < Half) comesRound = !car.Cross();
        else if (!comesRound && isOnThisRoad && way.Y > Clear) barrier.Active = true;
        pole.Angle = Smooth.Towards(pole.Angle, barrier.Active ? 0 : Open, DegreesPerSecond * Time.Delta);
    }
}
