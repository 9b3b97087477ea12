/*
 * Builds the spoken hints and pointing hands of the pipe game once, for all levels. Nothing is
 * remembered here: each hint has a condition that reads the game's state, its current board and
 * Led when asked. For a led child the hands follow an order: take off a pipe that stops the water,
 * then turn the sample, then lay the pipe.
 */
namespace TransformaAguaEmVinho;

/// <summary>
/// Tap the crate, turn a pipe that doesn't fit yet, lay the next one where the water ends, take off what stops it: told in the first level, and
/// shown to whoever is led. All others see, when they rest, the crates and the button that helps.
/// </summary>
static class FirstSteps
{
    const float Patience = 4;

    public static SceneObject Show(AV_GameManager game, IReadOnlyList<AV_PieceHudBehaviour> stocks, SceneObject doubt)
    {
        var asks = new SceneObject("Asks", active: false) { new SpokenText(Texts.Get("ask")) { Delay = 0.4f } };
        var leads = new SceneObject("Leads", active: false) { new SpokenText(Texts.Get("lead")) { Delay = 0.4f } };
        return new SceneObject("First steps", order: 5)
        {
            asks, leads,
            new EachFrame(() =>
            {
                asks.Active = IsAsking() && game.IsFirstLevel;
                leads.Active = game is { IsRunning: true, IsFirstLevel: true };
            }),
            new SceneObject("Tap the crate") { new IdleHelp(() => new PointingHand(game.Crate.Object.WorldPosition), patience: Patience) { Runs = IsAsking } },
            new SceneObject("Turn the pipe") { new IdleHelp(Turn, patience: Patience) { Runs = () => ToTurn() is not null } },
            new SceneObject("Lay the pipe") { IdleHelp.HowToDrag(stocks.Select(stock => stock.Object), Places(), CanLay, fits: Fits, leads: true) },
            new SceneObject("All that there is") { IdleHelp.HowToChoose([doubt, .. stocks.Select(stock => stock.Object)], () => game.IsRunning && !Led.Now) },
            new SceneObject("Take a pipe off") { new IdleHelp(TakeOff, patience: Patience) { Runs = () => Wrong() is not null } },
        };

        bool IsAsking() => game.m_gameState == AV_GameManager.GameState.Quiz;

        // Waits until neither other hand has anything to show, so that a child is never shown two
        // moves at once.
        bool CanLay() => game.IsRunning && Led.Now && Wrong() is null && ToTurn() is null;

        PointingHand? Turn() => ToTurn() is { } stock ? new PointingHand(stock.TurnButton.WorldPosition) : null;

        AV_PuzzlePiecePlace? Wrong() => game.IsRunning && Led.Now ? game.m_currentPiecePlaces?.Wrong : null;

        // The hand drags from the place back to the crate of the same kind, found by the pipe's
        // ID.
        PointingHand? TakeOff() => Wrong() is { CurrentPiece: { } pipe } place
            ? new PointingHand(place.Object.WorldPosition, stocks.First(stock => stock.ID == pipe.ID).Object.WorldPosition) { Drags = true }
            : null;

        // The crate whose sample must still be turned for the next free place, or null. If Left
        // and Down are needed, the TR crate can become that but starts with Up and Right, so it is
        // returned until its sample opens left and down. CanBecome wants exactly these sides, so
        // pipes with three or four openings drop out.
        AV_PieceHudBehaviour? ToTurn()
        {
            if (!Led.Now || game is not { IsRunning: true, m_currentPiecePlaces: { Wrong: null, Next: { } next } board }) return null;
            Sides needed = board.Plan.Needs(next.At);
            return stocks.FirstOrDefault(stock => !stock.IsEmpty && stock.CanBecome(needed) && stock.m_pieceToRotate.Open != needed);
        }

        // Takes in the places of all boards, since the hint outlives each of them; Fits then
        // admits only the next place of the current one.
        IEnumerable<SceneObject> Places() => game.m_piecePlaces.SelectMany(board => board.m_piecesPlaces).Select(place => place.Object);

        // The water runs on at once.
        bool Fits(SceneObject pipe, SceneObject place) =>
            game.m_currentPiecePlaces is { } board && board.Next?.Object == place
                && board.Plan.Needs(board.Next.At) == stocks.First(stock => stock.ID == pipe.Get<AV_PuzzlePiece>().ID).m_pieceToRotate.Open;
    }
}
