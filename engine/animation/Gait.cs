namespace Wick;

/// <summary>
/// The way of one foot in a loop of walking or running. On the ground it goes back exactly as fast as the body goes forward;
/// in the air it swings round and touches down without speed.
/// </summary>
sealed record Gait(int Foot, float Speed, float GroundPart, float Out, float Lift, float Toe, float Heel, float Centre, float Phase, float Drag)
{
    public void AddTo(Span<float> pose, float turn, float length)
    {
        turn += Phase;
        turn -= MathF.Floor(turn);
        pose[Foot] += Out;
        if (turn < GroundPart) Stand(pose, turn / GroundPart, length);
        else Swing(pose, (turn - GroundPart) / (1 - GroundPart), length);
    }

    void Stand(Span<float> pose, float part, float length)
    {
        pose[Foot + 2] += Centre + Stride(length) * (.5f - part);
        if (part < .18f) pose[Foot + 3] -= Heel * (1 - part / .18f);                           // rolls off the heel
        else if (part > .5f) pose[Foot + 3] += Toe * MathF.Pow((part - .5f) / .5f, 1.7f);      // and on to the toes
    }

    void Swing(Span<float> pose, float part, float length)
    {
        float square = part * part, cube = square * part;
        float ground = -Speed * length * (1 - GroundPart);                                     // leaves and meets the ground at its speed
        pose[Foot + 2] += Centre + Stride(length) * (-.5f + 3 * square - 2 * cube) + ground * (2 * cube - 3 * square + part);
        pose[Foot + 1] += Lift * MathF.Sin(MathF.PI * MathF.Pow(part, .8f)) * (1 - Drag);
        pose[Foot + 3] += Toe * (1 + .5f * MathF.Sin(MathF.PI * MathF.Min(1, part * 1.6f))) * MathF.Pow(1 - part, 1.4f) - Heel * square;
    }

    float Stride(float length) => Speed * length * GroundPart;
}
