export default function* pictures() {}
